namespace Bench.Walks;

/// <summary>The worst that was seen of one scene, over all visits.</summary>
internal sealed class SceneFigures(string key)
{
    public string Key => key;

    /// <summary>
    /// Seconds from the load's begin until the loading screen begins to go, its rest over the finished scene included, but no hold that
    /// the scene asks for.
    /// </summary>
    public double Change { get; set; }

    public long TextureBytes { get; set; }

    /// <summary>The peak of the process, if that rose on the way here or during the play; otherwise 0.</summary>
    public long PeakBytes { get; set; }

    /// <summary>How many frames were seen. Those behind the loading screen count towards the <see cref="Change"/>.</summary>
    public int Frames { get; set; }

    public int LateFrames { get; set; }

    /// <summary>The most files that one frame has written itself.</summary>
    public int Writes { get; set; }

    /// <summary>Seconds that all frames took to run and draw.</summary>
    public double Work { get; set; }

    public double LongestWork { get; set; }
}
