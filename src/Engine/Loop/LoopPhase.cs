namespace Arena.Engine.Loop;

/// <summary>The places of a frame where an engine system may hang itself in. Their order is the order of the frame.</summary>
public enum LoopPhase
{
    /// <summary>Devices are read once; the rest of the frame sees one state.</summary>
    Input,

    /// <summary>Once for each fixed step, after the fixed updates.</summary>
    Physics,

    /// <summary>Pointer events of the interface.</summary>
    Pointer,

    /// <summary>Layout of the interface, before those who wait for the end of the frame.</summary>
    Layout,

    /// <summary>Reads only.</summary>
    Draw,
}
