namespace Arena.Engine.Audio.Synthesis;

/// <summary>The place a sound happens in.</summary>
public sealed partial class Wave
{
    /// <summary>Two house fronts across the street throw the sound back, duller each time.</summary>
    public Wave Street(double mix, double apart = .085)
    {
        var far = Copy().Low(1900).High(160);
        Add(far, mix, apart);
        far = far.Copy().Low(1200);
        return Add(far, mix * .6, apart * 1.9).Add(far, mix * .3, apart * 3.1);
    }

    /// <summary>A small room around the sound.</summary>
    public Wave Room(double mix, double ring = .5, double size = .5, double damp = .35)
    {
        Extend(ring * .8);
        var left = new float[Data.Length];
        var right = new float[Data.Length];
        new Reverb(size, ring, damp).Add(Data, left, right);
        return Add(new Wave(left).High(200), mix);
    }
}
