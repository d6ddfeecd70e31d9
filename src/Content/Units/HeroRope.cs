using Arena.Game.Units.Webs;

namespace Arena.Content.Units;

/// <summary>Gives a line the style of the hero who shoots it. All lines are built from one template, before that is known.</summary>
public sealed class HeroRope(MathWeb web, WebFan fan) : Component, ILateUpdate
{
    public void LateUpdate(float deltaTime)
    {
        if (web.Origin is not { } hand) return;
        var shooter = hand.Object.GetInParents<FigureRenderer>()?.Figure;
        var style = HeroList.All.FirstOrDefault(hero => hero.Figure == shooter)?.Rope ?? RopeStyle.Silk;
        web.Line.Look = new CordLine { Tone = style.Tone, Shade = style.Shade };
        (web.Line.StartWidth, web.Line.EndWidth, fan.Tone) = (style.Width, style.Width, style.Tone);
        IsEnabled = false;
    }
}
