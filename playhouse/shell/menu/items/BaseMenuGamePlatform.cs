namespace Playhouse.Shell;

/// <summary>A game on an island of the wheel.</summary>
public abstract class BaseMenuGamePlatform : BaseGameItem
{
    internal MenuContentView contentPlatform = null!;

    public override void OnClick()
    {
        if (!GetIsDownloadingState())
            base.OnClick();
    }
}
