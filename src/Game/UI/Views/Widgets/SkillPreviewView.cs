namespace Arena.Game.UI.Views.Widgets;

/// <summary>A skill that a window presents.</summary>
public sealed class SkillPreviewView : SkillPreviewViewBase<SkillPreviewViewModel>;
