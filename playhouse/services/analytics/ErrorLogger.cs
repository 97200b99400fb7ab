/*
 * Writes the errors that arrive by SendErrorSignal to the log, and passes them on as events with
 * their code, texts and call stack. The sender is looked up once, on waking; without a compositor
 * or a Doruz sender the line in the log is all that remains.
 */
using System.Diagnostics;
using static Playhouse.Services.DoruzColumns;

namespace Playhouse.Services;

/// <summary>Turns what services report as errors into warnings of the log, and into events.</summary>
public sealed class ErrorLogger : Component
{
    private ISender? _sender;

    protected override void OnWake() =>
        _sender = AnalyticCompositor.Instance?.ReceiveComponent<ISender>(sender => sender.TypeAnalytics == AnalyticsType.Doruz);

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<SendErrorSignal>(), Report);

    private void Report(ErrorMessage error)
    {
        Log.Warn(error.GetSingleString());
        // An upload error stays in the log alone, since an event about it would go to the same
        // sender.
        if (Doruz.IsUploadError(error))
            return;
        // The trace begins with Report itself, not at the place where the error arose.
        var stack = new StackTrace();
        _sender?.SendEvent(ConstantsAnalytics.Error, new()
        {
            ["from", param_str_0] = error.From,
            ["name_script", param_str_1] = error.NameScript,
            ["message", param_str_2] = error.Message,
            ["stack_trace", param_str_3] = stack.ToString(),
            ["stack_trace_diagnostic_log", param_str_4] = string.Concat(stack.GetFrames().Select(Describe)),
            ["error_code", param_int_0] = error.Code,
        });
    }

    private static string Describe(StackFrame frame) =>
        $"[Script] - {frame.GetMethod()?.DeclaringType?.FullName} [Method] - {frame.GetMethod()} [Frame] - {frame.ToString().TrimEnd()}\n";
}
