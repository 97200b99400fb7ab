namespace Playhouse.Shell;

/// <summary>A game on a card of a picture menu, behind an island.</summary>
public abstract class BaseSecondaryMenuGamePlatform : BaseGameItem
{
    /// <summary>Its pack comes with the program.</summary>
    internal bool _isLocal;

    protected override void OnAwaken()
    {
        if (_isLocal)
            MarkAsDownloaded();
    }
}
