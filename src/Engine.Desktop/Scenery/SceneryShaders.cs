namespace Arena.Engine.Desktop.Scenery;

/// <summary>The programs that places are drawn with.</summary>
internal sealed class SceneryShaders
{
    public SceneryCoat Solid { get; } = LoadCoat("solid");

    /// <summary>Lines are the same things drawn inside out, a little larger.</summary>
    public SceneryCoat Ink { get; } = LoadCoat("ink") with { State = new(Culling.Front) };

    /// <summary>Thins out in printed dots.</summary>
    public ShaderProgram Fading { get; } = Load("solid", "FADING");

    public ShaderProgram Shadow { get; } = Load("shadow");
    public ShaderProgram Ground { get; } = Load("ground");

    /// <summary>For while a border is out of the picture: its shadows are, too.</summary>
    public ShaderProgram OpenGround { get; } = Load("ground", "OPEN");

    public ShaderProgram House { get; } = Load("house");
    public ShaderProgram Barrier { get; } = Load("barrier");
    public ShaderProgram Halo { get; } = Load("halo");
    public ShaderProgram Sky { get; } = Load("sky");

    /// <summary>Switches a program on and tells it what those of places ask for.</summary>
    public static ShaderProgram Use(ShaderProgram program, in FrameView view, DrawState state = default)
    {
        view.Begin(program, state);
        program.Set("time", view.Time);
        program.Set("tint", view.Atmosphere.Ambient.Rgb * view.Atmosphere.Sunlight);
        return program;
    }

    private static SceneryCoat LoadCoat(string vertex)
    {
        return new(Load(), Load("HANGING"), Load("PROP"), Load("PROP", "FADING"));

        ShaderProgram Load(params ReadOnlySpan<string> defines) =>
            ShaderProgram.LoadPair(typeof(SceneryShaders), vertex, "solid", defines);
    }

    private static ShaderProgram Load(string name, params ReadOnlySpan<string> defines) =>
        ShaderProgram.Load(typeof(SceneryShaders), name, defines);
}
