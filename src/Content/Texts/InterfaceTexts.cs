using Arena.Engine.Input;
using Arena.Game.Services.Ads;

namespace Arena.Content.Texts;

/// <summary>What the windows around a battle say.</summary>
public static class InterfaceTexts
{
    public static readonly PhraseTable Table = new();

    public static readonly string PauseTitle = Table.Add("Pause.Title", "PAUSED", "ПАУЗА");
    public static readonly string PauseBack = Table.Add("Pause.Back", "BACK IN!", "В БОЙ!");
    public static readonly string PauseSettings = Table.Add("Pause.Settings", "SETTINGS", "НАСТРОЙКИ");
    public static readonly string PauseLobby = Table.Add("Pause.Lobby", "LOBBY", "В ЛОББИ");
    public static readonly string PauseHint = Table.Add(
        "Pause.Hint", "If you leave, this fight starts over.\nYou keep your coins and skills.",
        "Если выйдешь, бой начнётся заново.\nМонеты и приёмы останутся с тобой.");
    public static readonly string RespawnTitle = Table.Add("Respawn.Title", "KNOCKED OUT", "НОКАУТ");
    public static readonly string RespawnHint = Table.Add(
        "Respawn.Hint", "Watch an ad and fight on with full health.", "Посмотри рекламу и продолжай с полным здоровьем.");
    public static readonly string RespawnRevive = Table.Add("Respawn.Revive", "GET UP!", "ВСТАТЬ!");
    public static readonly string RespawnLeave = Table.Add("Respawn.Leave", "TO THE LOBBY", "В ЛОББИ");
    public static readonly string HoldForFinisher = Table.Add("Battle.Finisher", "HOLD: FINISHER", "ДЕРЖИ: ДОБИВАНИЕ");
    public static readonly string NextWave = Table.Add("Battle.NextWave", "HERE COME MORE!", "ИДУТ ЕЩЁ!");
    public static readonly string Hit = Table.Add("Hit", "Hit", "УДАР");

    // "In a row" needs no plural.
    public static readonly string Hits = Table.Add("Hits", "Hits", "ПОДРЯД");
    public static readonly string ComboNice = Table.Add("Combo.Nice", "NICE!", "НЕПЛОХО!");
    public static readonly string ComboGreat = Table.Add("Combo.Great", "GREAT!", "КРУТО!");
    public static readonly string ComboSuperb = Table.Add("Combo.Superb", "SUPERB!", "МОЩНО!");
    public static readonly string ComboUnreal = Table.Add("Combo.Unreal", "UNREAL!", "НЕРЕАЛЬНО!");
    public static readonly string SpaceKey = Table.Add("Key.Space", "SPACE", "ПРОБЕЛ");
    public static readonly string NotSaved = Table.Add("Save.Failing", "CAN'T SAVE JUST NOW!", "ИГРА НЕ СОХРАНЯЕТСЯ!");
    public static readonly string DiskFull = Table.Add("Save.Reason", "Is the disk full or locked?", "Диск заполнен или защищён?");
    public static readonly string FailureTitle = Table.Add("Failure.Title", "OOPS!", "УПС!");
    public static readonly string FailureClose = Table.Add("Failure.Close", "CLOSE", "ЗАКРЫТЬ");
    public static readonly string AlreadyRunning = Table.Add(
        "Failure.Running", "The game is already running in another window.", "Игра уже запущена в другом окне.");

    public static readonly string SaveUnreadable = Table.Add(
        "Failure.Save", "Your saved game can't be read just now. It stays as it is. Try again later.",
        "Сохранение сейчас не читается. Оно останется как есть. Попробуй позже.");

    public static readonly string OldGraphics = Table.Add(
        "Failure.Graphics", "The game needs OpenGL 3.3, and the graphics driver doesn't offer it. Perhaps a newer driver does.",
        "Игре нужен OpenGL 3.3, а видеодрайвер его не даёт. Попробуй обновить драйвер.");

    public static readonly string GameFailed = Table.Add(
        "Failure.Error", "The game had to stop because of an error:", "Игра остановилась из-за ошибки:");

    public static readonly string AdLoadingHint = Table.Add(
        RewardedAdProcessingUiWrapper.LoadingHint, "The ad is loading", "Реклама загружается");

    public static readonly string NetworkErrorHint = Table.Add(
        RewardedAdProcessingUiWrapper.NetworkErrorHint, "Network error. Please try again later", "Ошибка сети. Попробуй позже");

    /// <summary>What a newcomer needs most comes first. The keys fill in the tip's "{0}", as the player's keyboard names them.</summary>
    public static readonly IReadOnlyList<(string Phrase, Key[] Keys)> LoadingTips =
    [
        (Table.Add(
            "Loading.Tip.Move", "Run with {0} and look around with the mouse.", "Двигайся клавишами {0}, осматривайся мышью."),
            [Key.W, Key.A, Key.S, Key.D]),
        (Table.Add(
            "Loading.Tip.Combo", "Keep clicking the left mouse button to chain a combo.",
            "Бей левой кнопкой мыши без остановки: удары сложатся в серию."), []),
        (Table.Add(
            "Loading.Tip.Evade", "A sign over an enemy means he is coming for you. When he swings, dodge with Space.",
            "Враг со знаком над головой идёт на тебя. Когда замахнётся, увернись пробелом."), []),
        (Table.Add(
            "Loading.Tip.Timing", "A dodge at the last moment charges your power, and you can dodge again at once. Any other costs power.",
            "Уворот в последний миг даёт силу, и сразу можно увернуться снова. Любой другой тратит силу."), []),
        (Table.Add(
            "Loading.Tip.StrikingBack", "Whoever shouts ENOUGH! strikes back. Dodge, or finish your combo.",
            "Кто кричит «ХВАТИТ!», бьёт в ответ. Увернись или закончи серию."), []),
        (Table.Add(
            "Loading.Tip.Skills", "Your skills are on the right mouse button and {0}. Some need the button held.",
            "Приёмы на правой кнопке мыши и на {0}. Иногда кнопку надо держать."), [Key.Q]),
        (Table.Add(
            "Loading.Tip.Keyboard", "Without a mouse, attack and use your skills with {0}.",
            "Без мыши бей и применяй приёмы клавишами {0}."), [Key.J, Key.K, Key.L]),
        (Table.Add(
            "Loading.Tip.Power", "Learn an ultimate, charge it with full combos and strike with {0}.",
            "Выучи суперудар, заряди его полными сериями и жми {0}."), [Key.R]),
        (Table.Add(
            "Loading.Tip.Pause", "Escape pauses the fight and frees the mouse.", "Escape ставит бой на паузу и отпускает мышь."), []),
    ];
}
