/*
 * Feeds a world random input through a scripted device, which the constructor installs. Act is to
 * be called once before each frame: it runs Fumble up to its next yield, so every yield there
 * stands for one frame. Fumble chooses a key, presses it once or twice and rests, and Aim moves
 * the pointer for a click. The choices come from the given random source.
 */
using Arena.Engine.Input;
using Arena.Engine.Maths;

namespace Arena.Rehearsal;

/// <summary>Clicks buttons and bare spots and mashes keys, faster than any window can come or go.</summary>
public sealed class Monkey
{
    private static readonly Key[] Keys =
        [Key.W, Key.A, Key.S, Key.D, Key.J, Key.K, Key.Q, Key.E, Key.R, Key.Space, Key.MouseLeft, Key.MouseRight];

    private readonly World _world;
    private readonly RandomSource _random;
    private readonly ScreenReader _screen;
    private readonly IEnumerator<object?> _paws;

    public Monkey(World world, RandomSource random)
    {
        (_world, _random, _screen) = (world, random, new(world));
        world.Input.Device = Input;
        // Nothing runs yet: the body of Fumble begins with the first Act.
        _paws = Fumble();
    }

    public event Action<SeenButton>? Clicking;

    public ScriptedInput Input { get; } = new();

    /// <summary>Presses what the next frame will read.</summary>
    public void Act() => _paws.MoveNext();

    private IEnumerator<object?> Fumble()
    {
        while (true)
        {
            // With a free cursor that is 4% Escape, 9.6% some key and 86.4% a click. With a locked
            // one nothing is aimed at.
            var key = _random.Chance(0.04f) ? Key.Escape
                : Input.IsCursorLocked || _random.Chance(0.1f) ? _random.Pick(Keys)
                : Aim();
            Input.PointerMovement = _random.InsideCircle(20);
            // Lets the world see the pointer in its new place before the press.
            yield return null;
            for (var presses = _random.Chance(0.25f) ? 2 : 1; presses > 0; presses--)
            {
                Input.Hold(key);
                for (var frames = _random.Chance(0.15f) ? 30 : 1; frames > 0; frames--) yield return null;
                Input.Release(key);
                // A frame with the key up, so that a second press counts as a new one.
                yield return null;
            }

            for (var frames = _random.Range(0, _random.Chance(0.1f) ? 400 : 20); frames > 0; frames--) yield return null;
        }
    }

    private Key Aim()
    {
        // When no button is found, this falls through to a bare spot, and Clicking is not raised.
        if (_random.Chance(0.85f) && _screen.Buttons() is [_, ..] buttons)
        {
            var button = _random.Pick(buttons);
            Clicking?.Invoke(button);
            Input.PointerPosition = button.Pixel;
        }
        else Input.PointerPosition = new Vector2(_random.Value, _random.Value) * _world.Drawing.PictureSize;

        return Key.MouseLeft;
    }
}
