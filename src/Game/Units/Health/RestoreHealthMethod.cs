namespace Arena.Game.Units.Health;

public enum RestoreHealthMethod
{
    PickUp,
    Vampirism,
}
