namespace Stage;

/// <summary>A piece of a picture along one of its sides: where it is drawn, and which pixels.</summary>
internal readonly record struct Slice(float From, float To, float SourceFrom, float SourceTo)
{
    public float Length => To - From;
    public float SourceLength => SourceTo - SourceFrom;
}
