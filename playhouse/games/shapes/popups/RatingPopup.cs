namespace Playhouse.Games.Shapes;

/// <summary>Asks whether the app is liked, and those who like it for a rating.</summary>
public sealed class RatingPopup : LinkPopup
{
    public const string TypeName = "Rating";

    /// <summary>Its pages. It opens at the first.</summary>
    internal SceneObject[] _views = [];

    /// <summary>The request, which names the store.</summary>
    internal Label? _request2Text;

    private StatisticManager? _statisticManager;
    private RatingManager? _ratingManager;

    /// <summary>A sum stands before all that leads out of the app.</summary>
    public bool UseParentalGate { get; set; } = true;

    protected override void OnExpose()
    {
        base.OnExpose();
        UseParentalGate = true;
        _statisticManager = IoC.Resolve<StatisticManager>();
        _ratingManager = IoC.Resolve<RatingManager>();
        ShowView(0);
    }

    protected override void OnDispose()
    {
        base.OnDispose();
        _statisticManager = null;
        _ratingManager = null;
    }

    protected override void OnActivate()
    {
        base.OnActivate();
        _ratingManager?.WasRatingRequested = true;
    }

    public void ShowView(int index)
    {
        for (var i = 0; i < _views.Length; i++)
            _views[i].Active = i == index;
    }

    public void UpdateRateRequest()
    {
        _request2Text?.Text = Languages.Format("LikingQuestion", StoreName());
        _statisticManager?.IsShowedRate = true;
    }

    public void LikeApp(bool like)
    {
        if (like)
            return;
        _statisticManager?.SetValue(StatisticKey.DoNotLike, StableHash(ThisDevice.AppVersion));
        _statisticManager?.Save();
    }

    public void DontLike() { }

    public void Rate() => LeadOut(GoToStore);

    public void ContactUs() => LeadOut(WriteLetter);

    private void LeadOut(Action leave) => IfOnline(() =>
    {
        if (UseParentalGate)
            ParentalGatePopup.Ask()?.OnAccessGrantedAction(leave).OnAccessDeniedAction(Hide);
        else
            leave();
    });

    private void GoToStore()
    {
        _ratingManager?.RequestReviewSystemRaw();
        _statisticManager?.IncValue(StatisticKey.Rate);
        _statisticManager?.Save();
        Hide();
    }

    /// <summary>A desktop has no store of its own: the page's host stands in for it.</summary>
    private static string StoreName() =>
        Uri.TryCreate(IoC.Resolve<Config>()?.AndroidStoreUrl, UriKind.Absolute, out var page) ? page.Host.Replace("www.", "") : "";

    /// <summary>A text's hash that is the same in every run, unlike that of .NET.</summary>
    private static int StableHash(string text) => text.Aggregate(17, (hash, letter) => unchecked(hash * 31 + letter));
}
