using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>Opens the page on which the app can be rated, and counts how often.</summary>
public sealed class RatingManager(StatisticManager statisticManager, Config? config) : IResettable
{
    /// <summary>The child's parents were asked since the game was entered.</summary>
    public bool WasRatingRequested { get; set; }

    /// <summary>The address of the page on which the app is rated; empty without one.</summary>
    private string StoreLink
    {
        get
        {
            if (config == null)
                return $"market://details?id={ThisDevice.PackageId}";
            if (config.AndroidStoreUrl is not { Length: > 0 } page)
                return "";
            return $"{page}{(page.Contains('?') ? '&' : '?')}lang={Languages.Code}";
        }
    }

    public void Expose() => WasRatingRequested = false;

    public void Dispose() { }

    /// <summary>Nothing happens while the internet doesn't answer.</summary>
    public void RequestReviewSystem() => RequestOnline(RequestReviewSystemRaw);

    /// <inheritdoc cref="RequestReviewSystem"/>
    public void RequestReview() => RequestOnline(GoToStore);

    /// <summary>Counts nothing, and asks nobody for the internet.</summary>
    public bool RequestReviewSystemRaw() => GoToStore();

    /// <summary>Opens the page on which the app is rated. False without one.</summary>
    public bool GoToStore()
    {
        if (StoreLink is not { Length: > 0 } link)
            return false;
        Links.OpenPage(link);
        return true;
    }

    private void RequestOnline(Func<bool> open) => Connection.Check(isOnline =>
    {
        if (!isOnline)
            return;
        statisticManager.IncValue(StatisticKey.Rate);
        statisticManager.Save();
        open();
    });
}
