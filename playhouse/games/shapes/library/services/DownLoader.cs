namespace Playhouse.Games.Shapes;

/// <summary>Seam.</summary>
public sealed class DownLoader
{
    public bool IsFail => false;

    public IEnumerator<object?> WaitWhenDone() => throw new NotSupportedException();
}
