using Playhouse.Services;
using static Playhouse.Services.DoruzColumns;

namespace Playhouse.Shell;

/// <summary>Tells how the rate gate on its object ended, and hides it when its close button was tapped.</summary>
public sealed class RatePopupAnalytics : Component
{
    private static readonly PerRun<string> _typeShow = new(() => "");

    private RateParentGateScreen _rateScreen = null!;
    private ISender? _doruz;

    /// <summary>Why grown-ups are asked, in the words of the events.</summary>
    public static string TypeShow { get => _typeShow.Value; set => _typeShow.Value = value; }

    protected override void OnWake()
    {
        _rateScreen = Get<RateParentGateScreen>()!;
        _doruz = AnalyticCompositor.Instance?.ReceiveComponent<ISender>(sender => sender.TypeAnalytics == AnalyticsType.Doruz);
    }

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<ParentGateCloseSignal>(), OnGateClosed);
        ListenUntilDisabled(Signals.Get<ParentalGatePassedSignal>(), OnGateAnswered);
        ListenUntilDisabled(Signals.Get<ShowNativeRateSignal>(), SendNativeShown);
    }

    private void OnGateClosed()
    {
        if (ParentGateScreen.IsOtherReporting(_rateScreen))
            return;
        SendEnd("close");
        // After the back key it is leaving already, and the screen on top is the one below it.
        if (_rateScreen.IsOpen)
            Signals.Get<HideActiveScreenSignal>().Dispatch();
    }

    private void OnGateAnswered(bool isPassed)
    {
        if (isPassed && !ParentGateScreen.IsOtherReporting(_rateScreen))
            SendEnd("true");
    }

    private void SendEnd(string variant) => _doruz?.SendEvent(ConstantsAnalytics.RatePopupWithGate, new()
    {
        ["variant", param_str_0] = variant,
        ["type_rate", param_str_1] = TypeShow,
        ["try", param_int_0] = _rateScreen.FailTriesCount,
    });

    private void SendNativeShown() => _doruz?.SendEvent(ConstantsAnalytics.NativeRateShow, new() { ["type_rate", param_str_0] = TypeShow });
}
