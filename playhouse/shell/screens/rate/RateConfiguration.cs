/*
 * Holds the default thresholds for asking for a rating and offers them read-only; RateUs loads
 * them on waking and compares sessions and entered games with them.
 */
namespace Playhouse.Shell;

/// <inheritdoc cref="IRateConfiguration"/>
public class RateConfiguration : Configuration, IRateConfiguration
{
    internal string _rateUrl = AppSettings.StorePage;
    internal int _forStarMinSession = 2;
    /// <summary>
    /// RateUsQ7 reads places 0 to 2 as its stages, so keep at least three. Session 8 earns one
    /// ticket and opens the second stage.
    /// </summary>
    internal int[] _forPopupMinSession = [2, 8, 16];
    internal int _minGameEnterForSession = 1;
    internal int _forPopupMinGameEnterAmount = 2;
    internal int _forStarMinGameEnterAmount = 1;

    /// <summary>Has no effect: no desktop has a rating dialog of its own.</summary>
    internal int _maxNativeRateShowCount = 4;

    public string StoreUrl => _rateUrl;
    public int ForStarMinSession => _forStarMinSession;
    public IReadOnlyList<int> ForPopupMinSession => _forPopupMinSession;
    public int MaxNativeRateShowCount => _maxNativeRateShowCount;
    public int MinGameEnterForSession => _minGameEnterForSession;
    public int ForPopupMinGameEnterAmount => _forPopupMinGameEnterAmount;
    public int ForStarMinGameEnterAmount => _forStarMinGameEnterAmount;
}
