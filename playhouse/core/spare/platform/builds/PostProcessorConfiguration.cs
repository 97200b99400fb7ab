namespace Playhouse.Core;

/// <summary>What is edited in the projects of phone builds. Those for iOS call their steps one by one.</summary>
public sealed class PostProcessorConfiguration : Configuration, IProcessable
{
    internal bool _addPermissionsToManifest = true;

    public PermissionsProcessor PermissionsProcessor { get; } = new();
    public AutorotateProcessor AutorotateProcessor { get; } = new();
    public IdfaProcessor IdfaProcessor { get; } = new();
    public CapabilitiesProcessor CapabilitiesProcessor { get; } = new();

    public void Process(string buildPath)
    {
        if (_addPermissionsToManifest)
            PermissionsProcessor.Process(buildPath);
    }
}
