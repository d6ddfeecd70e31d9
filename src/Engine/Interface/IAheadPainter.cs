namespace Arena.Engine.Interface;

/// <summary>Paints pictures and texts in the background, before they are first shown.</summary>
public interface IAheadPainter
{
    /// <summary>Whether something that was asked for is not painted yet.</summary>
    bool IsBusy { get; }

    /// <summary>Takes note of every graphic below an object, shown or not, as it is now. The object may be destroyed afterwards.</summary>
    void PaintAhead(SceneObject root, InterfaceCanvas canvas);

    /// <summary>What was painted ahead so far will not be needed: the canvas has another size, or the texts another language.</summary>
    void ForgetAhead();
}
