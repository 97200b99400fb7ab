namespace Playhouse.Core;

/// <summary>Switches an assertion off that stops an iOS app when the device is turned.</summary>
public sealed class AutorotateProcessor : IProcessable
{
    /// <summary>The name of the generated source.</summary>
    internal string _viewControllerFile = "";

    /// <summary>The assertion as it stands there.</summary>
    internal string _assertion = "";

    public void Process(string buildPath)
    {
        var path = Path.Combine(buildPath, "Classes", "UI", _viewControllerFile);
        if (!File.Exists(path))
        {
            Log.Warn($"The autorotate assertion stays: there is no file {path}");
            return;
        }
        var text = File.ReadAllText(path);
        if (_assertion == "" || !text.Contains(_assertion))
        {
            Log.Warn($"The autorotate assertion stays: {path} has no \"{_assertion}\"");
            return;
        }
        File.WriteAllText(path, text.Replace(_assertion, "//" + _assertion));
        Log.Info($"The autorotate assertion is off in {path}");
    }
}
