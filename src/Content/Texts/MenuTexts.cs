namespace Arena.Content.Texts;

/// <summary>What the skills screen, the settings and the try popups say.</summary>
public static class MenuTexts
{
    public static readonly PhraseTable Table = new();

    public static readonly string On = Table.Add("Switch.On", "ON", "ВКЛ");
    public static readonly string Off = Table.Add("Switch.Off", "OFF", "ВЫКЛ");

    public static readonly string Settings = Table.Add("Settings.Title", "SETTINGS", "НАСТРОЙКИ");
    public static readonly string Sounds = Table.Add("Settings.Sounds", "Sounds", "Звуки");
    public static readonly string Music = Table.Add("Settings.Music", "Music", "Музыка");
    public static readonly string Vibration = Table.Add("Settings.Vibration", "Vibration", "Вибрация");
    public static readonly string UnitSpeed = Table.Add("Settings.UnitSpeed", "Running speed", "Скорость бега");
    public static readonly string CameraSpeed = Table.Add("Settings.CameraSpeed", "Camera speed", "Скорость камеры");
    public static readonly string Language = Table.Add("Settings.Language", "Language", "Язык");
    public static readonly string More = Table.Add("Settings.More", "More", "Ещё");
    public static readonly string Camera = Table.Add("Settings.Camera", "CAMERA", "КАМЕРА");
    public static readonly string Privacy = Table.Add("Settings.Privacy", "PRIVACY", "ПРИВАТНОСТЬ");
    public static readonly string Restore = Table.Add("Settings.Restore", "RESTORE PURCHASES", "ВОССТАНОВИТЬ ПОКУПКИ");

    public static readonly string TopOrbit = Table.Add("Camera.Top", "HIGH", "СВЕРХУ");
    public static readonly string MiddleOrbit = Table.Add("Camera.Middle", "MIDDLE", "ПРЯМО");
    public static readonly string BottomOrbit = Table.Add("Camera.Bottom", "LOW", "СНИЗУ");
    public static readonly string Height = Table.Add("Camera.Height", "Height", "Высота");
    public static readonly string Distance = Table.Add("Camera.Distance", "Distance", "Расстояние");
    public static readonly string CameraHint = Table.Add(
        "Camera.Hint", "As you look up and down, the camera moves between these three positions.",
        "Когда смотришь вверх и вниз, камера движется между этими тремя точками.");

    public static readonly string Skills = Table.Add("Skills.Title", "SKILLS", "ПРИЁМЫ");
    public static readonly string SkillsCount = Table.Add("Skills.Count", "SKILLS {0}/{1}", "ПРИЁМЫ {0}/{1}");
    public static readonly string Tap = Table.Add("Skills.Tap", "TAP", "НАЖМИ");
    public static readonly string Hold = Table.Add("Skills.Hold", "HOLD", "ДЕРЖИ");
    public static readonly string ReadOn = Table.Add("Skills.ReadOn", "MORE", "ЕЩЁ");
    public static readonly string Passive = Table.Add("Skills.Passive", "Works by itself", "Работает сам по себе");
    public static readonly string Learn = Table.Add("Skills.Learn", "LEARN", "ВЫУЧИТЬ");
    public static readonly string Learned = Table.Add("Skills.Learned", "LEARNED", "ВЫУЧЕНО");
    public static readonly string LearnFirst = Table.Add(
        "Skills.LearnFirst", "First learn every skill that leads here",
        "Сначала выучи все приёмы, что ведут сюда");

    public static readonly string TrySkill = Table.Add("Try.Skill", "TRY THIS SKILL!", "ПОПРОБУЙ ПРИЁМ!");
    public static readonly string TryHero = Table.Add("Try.Hero", "GUEST STAR!", "ОСОБЫЙ ГОСТЬ!");
    public static readonly string ForOneFight = Table.Add("Try.ForOneFight", "FOR ONE FIGHT", "НА ОДИН БОЙ");
    public static readonly string YourHero = Table.Add("Try.YourHero", "YOUR HERO", "ТВОЙ ГЕРОЙ");
    public static readonly string TryIt = Table.Add("Try.Accept", "TRY IT", "ПОПРОБОВАТЬ");
    public static readonly string NoThanks = Table.Add("Try.Decline", "NO, THANKS", "НЕТ, СПАСИБО");
}
