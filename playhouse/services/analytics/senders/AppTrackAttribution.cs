using System.Text.Json;

namespace Playhouse.Services;

/// <summary>
/// Sends what an attribution service knows of where this installation came from. Desktops have none: one that is added calls
/// <see cref="GiveAttributions"/>.
/// </summary>
public sealed class AppTrackAttribution : Component, IAnalyticComponent
{
    private AnalyticCompositor _compositor = null!;
    private IAnalyticComplex? _doruz;

    public void InitComponent(AnalyticCompositor compositor)
    {
        _compositor = compositor;
        _doruz = compositor.ReceiveComponent<IAnalyticComplex>(complex => complex.TypeAnalytics == AnalyticsType.Doruz);
    }

    /// <param name="attributions">A JSON object of objects, whose members become events with their values.</param>
    public void GiveAttributions(string attributions)
    {
        if (attributions.Contains("error", StringComparison.Ordinal))
        {
            Log.Error("Attribution get error");
            return;
        }
        foreach (var group in Members(TolerantJson.Read<Dictionary<string, JsonElement>>(attributions)))
        {
            foreach (var member in group.EnumerateObject())
                _doruz?.SendEvent(member.Name, new() { ["value", DoruzColumns.param_str_0] = member.Value.ToString() });
            _compositor.PrefsAnalytics.IsSendAttributions = true;
            _compositor.PrefsAnalytics.Save();
        }
    }

    private static IEnumerable<JsonElement> Members(Dictionary<string, JsonElement>? answer) =>
        answer?.Values.Where(value => value.ValueKind == JsonValueKind.Object) ?? [];
}
