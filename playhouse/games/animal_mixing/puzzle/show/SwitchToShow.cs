namespace Playhouse.Games.AnimalMixing;

/// <summary>What the clip that leads into the show calls.</summary>
internal sealed class SwitchToShow : Component
{
    public void HideAttachments() => ShowScene.instance!.HideAttachmentMenu();

    public void SwitchBackground() => BackgroundSwitcher.instance!.SwitchToShow();

    public void PlayAnimation() => ShowScene.instance!.OnShowCase();
}
