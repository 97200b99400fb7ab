namespace Playhouse.Core;

/// <summary>Stops a build that asks for capabilities, since none can be added to the project here.</summary>
public sealed class CapabilitiesProcessor : IProcessable
{
    internal CapabilityType _capabilities;

    public void Process(string buildPath)
    {
        foreach (var capability in Enum.GetValues<CapabilityType>())
        {
            if (!_capabilities.HasFlag(capability))
                continue;
            Log.Info(capability.ToString());
            throw new ArgumentOutOfRangeException(nameof(_capabilities), $"{capability} can't be added: do it in the project itself");
        }
    }
}
