namespace Playhouse.Core;

/// <summary>Counts how deep a codec is inside lists and tables, and gives up before the stack ends.</summary>
internal struct DepthGuard
{
    public const int Deepest = 500;

    private int _depth;

    public void Enter()
    {
        if (++_depth > Deepest)
            throw new ArgumentOutOfRangeException(null, $"Lists and tables lie in each other more than {Deepest} deep");
    }

    public void Leave() => _depth--;
}
