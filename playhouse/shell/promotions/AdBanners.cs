namespace Playhouse.Shell;

/// <summary>A strip of banners that goes round, one after the other.</summary>
public sealed class AdBanners : AdRow
{
    protected override void ConfigureScroll()
    {
        _scrollRect.Enabled = IconCount > 1;
        SetScrolling(IconCount > 1);
    }
}
