namespace Stage;

/// <summary>A track with its place among the numbers of a <see cref="Pose"/>.</summary>
internal struct BoundNumber(NumberTrack track, int slot, float factor)
{
    private int _piece;

    public int Slot => slot;

    public float At(float time) => track.At(time, ref _piece) * factor;
}
