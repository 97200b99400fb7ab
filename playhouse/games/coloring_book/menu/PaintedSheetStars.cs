using Playhouse.Shell;

namespace Playhouse.Games.ColoringBook;

/// <summary>
/// Stars and praise for the sheet from which the child comes back, once it lies among the others; none while it is unpainted.
/// </summary>
internal sealed class PaintedSheetStars : Component
{
    /// <summary>Stars, which burst when they are switched on.</summary>
    internal SceneObject _stars = null!;
    internal Narrator _narrator = null!;

    protected override void OnFrame()
    {
        if (Get<IconButtonController>() is not { CanTap: true, IsPainted: true })
            return;
        _stars.Active = true;
        _narrator.SayNext(SpeechType.Praise);
        Enabled = false;
    }
}
