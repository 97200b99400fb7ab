using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>Leads from a promoted app to its store page: through a look at the connection, and the parental gate.</summary>
public sealed class AdGoToStore : Component
{
    internal ScreenInternalID _parentalGateScreenID = ScreenIds.ParentGate;
    internal ScreenInternalID _connectionAlertScreenID = ScreenIds.ConnectionAlert;

    private ISender? _doruz;
    private ParentalGatePassing _gate = null!;
    private AdContainer _container = null!;

    protected override void OnWake()
    {
        _doruz = AnalyticCompositor.Instance?.FindComplex(AnalyticsType.Doruz);
        _gate = SceneObject.Add(new ParentalGatePassing { _parentalGateId = _parentalGateScreenID });
        _gate._passed.Add(OpenStore);
    }

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<OpenAppStore>(), CheckConnection);

    private void CheckConnection(AdContainer container)
    {
        _container = container;
        InternetChecker.Instance?.CheckConnection(AskParent);
    }

    private void AskParent(bool isConnected)
    {
        // Apps are promoted on screens alone, and the answer may come after they were closed.
        if (!IsRunning || UIController.Instance is not { HasActiveScreens: true })
            return;
        if (isConnected)
            _gate.BeginPassing();
        else
            _connectionAlertScreenID.Show();
    }

    private void OpenStore()
    {
        var properties = new EventProperties { ["name", DoruzColumns.param_str_0] = _container.AppName ?? "" };
        _doruz?.SendEvent(ConstantsAnalytics.TapOnAds, properties);
        _doruz?.SendEvent(ConstantsAnalytics.TapOnAdsParentGateTrue, properties);
        Links.OpenPage(_container.URLGoogleStore ?? "");
    }
}
