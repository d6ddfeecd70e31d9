namespace Arena.Game.Services.Reporting;

/// <summary>The first steps of a new player.</summary>
public enum InternalStats
{
    SplashScreen = 0,
    Play = 1,
    Shop = 2,
    SkillsShop = 3,
    NextButton = 4,
    LobbyLoaded = 5,
}
