namespace Playhouse.Shell;

/// <summary>On the widest screens, keeps a panel away from the left edge.</summary>
public sealed class EmulateSafeArea : Component
{
    private const float Inset = 540;

    internal LayoutRect panel = null!;

    protected override void OnStart()
    {
        if (new ScreenResolution().ScreenResolutionType != ScreenResolutionType.Type195X9)
            return;
        panel.ExtraSize -= new Vector2(Inset, 0);
        panel.AnchoredPosition += new Vector2(Inset / 2, 0);
    }
}
