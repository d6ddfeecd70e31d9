namespace Arena.Rehearsal;

/// <summary>How to open those windows that need more than to be asked for. Each starts from a new <see cref="WindowStage"/>.</summary>
public static class WindowSamples
{
    public static readonly IReadOnlyDictionary<Type, Action<WindowStage>> All = new Dictionary<Type, Action<WindowStage>>
    {
        // Their mediators need a hero. The gallery's page "battle" shows them filled.
        [typeof(BattleScreenViewModel)] = stage => stage.Model<BattleScreenViewModel>().Show.Execute(null),
        [typeof(InputPopupViewModel)] = stage => stage.Model<InputPopupViewModel>().Show.Execute(null),

        // Lobby and rewards

        // Skills and settings

        // Shop and offers
    };
}
