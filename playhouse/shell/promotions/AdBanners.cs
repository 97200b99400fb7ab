namespace Playhouse.Shell;

/// <summary>A strip of banners that goes round, one after the other.</summary>
public sealed class AdBanners : AdRow
{
    internal SceneObject _arrows = null!;

    protected override void ConfigureScroll()
    {
        var isStrip = IconCount > 1;
        _arrows.Active = isStrip;
        _scrollRect.Enabled = isStrip;
        if (isStrip)
            Scroll();
    }
}
