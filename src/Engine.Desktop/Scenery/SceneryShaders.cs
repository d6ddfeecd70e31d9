namespace Arena.Engine.Desktop.Scenery;

/// <summary>The programs that places are drawn with.</summary>
internal sealed class SceneryShaders
{
    public ShaderProgram Solid { get; } = Load("solid");

    /// <summary>Thins out in printed dots.</summary>
    public ShaderProgram Fading { get; } = Load("solid", "FADING");

    public ShaderProgram Ink { get; } = Load("ink");

    /// <summary>For what stands loose.</summary>
    public ShaderProgram PropSolid { get; } = Load("solid", "PROP");

    public ShaderProgram PropInk { get; } = Load("ink", "PROP");
    public ShaderProgram Shadow { get; } = Load("shadow");
    public ShaderProgram Ground { get; } = Load("ground");
    public ShaderProgram House { get; } = Load("house");
    public ShaderProgram Barrier { get; } = Load("barrier");
    public ShaderProgram Sky { get; } = Load("sky");

    /// <summary>Switches a program on and tells it what those of places ask for.</summary>
    public static ShaderProgram Use(ShaderProgram program, in FrameView view, DrawState state = default)
    {
        view.Begin(program, state);
        program.Set("time", view.Time);
        program.Set("tint", view.Atmosphere.Ambient.Rgb * view.Atmosphere.Sunlight);
        return program;
    }

    private static ShaderProgram Load(string name, params ReadOnlySpan<string> defines) =>
        ShaderProgram.Load(typeof(SceneryShaders), name, defines);
}
