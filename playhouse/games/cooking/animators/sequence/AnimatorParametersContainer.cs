namespace Playhouse.Games.Cooking;

/// <summary>The parameters of a machine by their names.</summary>
public sealed class AnimatorParametersContainer
{
    public Dictionary<string, ParameterValue> Parameters { get; } = [];

    public void LogInfo()
    {
        foreach (var (name, value) in Parameters)
            Log.Info($"[AnimatorParameters]\t{value.Type}\t{name}\t{value}");
    }
}
