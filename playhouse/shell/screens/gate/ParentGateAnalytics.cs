/*
 * Sends an analytics event for each gate signal heard while enabled: an answer goes out as "true"
 * or "false", a gate left without one as "close". The scene sent along is whatever TypeShow holds
 * at that moment, so whoever opens a gate has to set it before the gate reports.
 */
using Playhouse.Services;
using static Playhouse.Services.DoruzColumns;

namespace Playhouse.Shell;

/// <summary>Tells how each parental gate ended, and where it was opened.</summary>
public sealed class ParentGateAnalytics : Component
{
    private static readonly PerRun<string> _typeShow = new(() => "");

    /// <summary>
    /// Stays null when there is no compositor at waking; Send then drops its events silently.
    /// </summary>
    private IAnalyticComplex? _sender;

    /// <summary>The place from which a gate was last opened.</summary>
    public static string TypeShow
    {
        get => _typeShow.Value;
        set => _typeShow.Value = value;
    }

    protected override void OnWake() => _sender = AnalyticCompositor.Instance?.ReceiveComponent<IAnalyticComplex>();

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<ParentalGatePassedSignal>(), SendAnswered);
        ListenUntilDisabled(Signals.Get<ParentGateCloseSignal>(), SendClosed);
    }

    private void SendAnswered(bool passed) => Send(passed ? "true" : "false");

    private void SendClosed() => Send("close");

    private void Send(string answer) =>
        _sender?.SendEvent(ConstantsAnalytics.ParentGatePopup,
            new() { ["answer", param_str_0] = answer, ["scene", param_str_1] = TypeShow });
}
