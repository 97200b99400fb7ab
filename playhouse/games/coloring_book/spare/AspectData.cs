namespace Playhouse.Games.ColoringBook;

/// <summary>
/// How the drawing scene is laid out on screens of several shapes; the first entry that is narrower than the screen counts.
/// </summary>
internal sealed class AspectData : Asset
{
    internal List<AspectParameters> _aspectParameters = [];

    public IReadOnlyList<AspectParameters> Parameters => _aspectParameters;
}
