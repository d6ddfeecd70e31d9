namespace Arena.Engine.Interface.Vectors;

public enum ShapeStepKind
{
    Move,
    Line,
    Quadratic,
    Cubic,
    Close,
}

/// <summary>One step of an outline; <paramref name="To"/> is where it ends, the others bend it.</summary>
public readonly record struct ShapeStep(ShapeStepKind Kind, Vector2 To, Vector2 First = default, Vector2 Second = default);

/// <summary>
/// Closed outlines to fill or to stroke, y down as on paper. Build one step by step, or take one of the ready figures.
/// Outlines that run the other way round cut holes.
/// </summary>
public sealed class Shape
{
    private readonly List<ShapeStep> _steps = [];

    public IReadOnlyList<ShapeStep> Steps => _steps;

    public Shape Move(float x, float y) => Add(new(ShapeStepKind.Move, new(x, y)));
    public Shape Line(float x, float y) => Add(new(ShapeStepKind.Line, new(x, y)));
    public Shape Bend(float x1, float y1, float x, float y) => Add(new(ShapeStepKind.Quadratic, new(x, y), new(x1, y1)));

    public Shape Curve(float x1, float y1, float x2, float y2, float x, float y) =>
        Add(new(ShapeStepKind.Cubic, new(x, y), new(x1, y1), new(x2, y2)));

    public Shape Close() => Add(new(ShapeStepKind.Close, default));

    /// <summary>Appends another outline.</summary>
    public Shape With(Shape other)
    {
        _steps.AddRange(other._steps);
        return this;
    }

    public Shape Moved(float x, float y) => Placed(Matrix3x2.CreateTranslation(x, y));

    public Shape Turned(float degrees, Vector2 about = default) =>
        Placed(Matrix3x2.CreateRotation(degrees * Maths.Angles.ToRadians, about));

    public Shape Placed(Matrix3x2 place)
    {
        var placed = new Shape();
        foreach (var step in _steps)
            placed.Add(new(step.Kind, At(step.To), At(step.First), At(step.Second)));
        return placed;

        Vector2 At(Vector2 point) => Vector2.Transform(point, place);
    }

    /// <summary>Runs the other way round, to cut a hole. Only outlines that are closed can be turned round.</summary>
    public Shape Reversed()
    {
        var reversed = new Shape();
        var start = 0;
        for (var i = 0; i < _steps.Count; i++)
        {
            if (_steps[i].Kind != ShapeStepKind.Close) continue;
            reversed.Move(_steps[i - 1].To.X, _steps[i - 1].To.Y);
            for (var at = i - 1; at > start; at--)
                reversed.Add(_steps[at] switch
                {
                    { Kind: ShapeStepKind.Cubic } bent => new(ShapeStepKind.Cubic, _steps[at - 1].To, bent.Second, bent.First),
                    var step => new(step.Kind, _steps[at - 1].To, step.First),
                });
            reversed.Close();
            start = i + 1;
        }

        return reversed;
    }

    private Shape Add(ShapeStep step)
    {
        _steps.Add(step);
        return this;
    }
}
