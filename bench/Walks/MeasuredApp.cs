/*
 * Sorts the figures of a real-time run by scene, while a driver leads the app around. After each
 * frame, RunFrame either adds it to the current scene, opens a change when the curtain or a load
 * appears, or closes that change at the first clear frame. Finish notes the memory peak a last
 * time and hands out the figures.
 */
using System.Diagnostics;
using Director;
using Playhouse;
using Playhouse.Shell;
using Stage;

namespace Bench.Walks;

/// <summary>Notes the figures of whichever scenes it is driven through. Its notes make no garbage but at a scene change.</summary>
internal sealed class MeasuredApp(string home) : RealTimeApp(home)
{
    private readonly OrderedDictionary<string, SceneFigures> _figures = [];
    private SceneFigures? _scene;
    /// <summary>
    /// Set from the start of a change until its end; null while a scene is being played.
    /// </summary>
    private double? _changeBegan;
    private long _peak;

    /// <summary>In the order of their first visits.</summary>
    public IReadOnlyList<SceneFigures> Finish()
    {
        NotePeak();
        return [.. _figures.Values];
    }

    protected override float RunFrame()
    {
        // A jump begins between two frames, a tap's load inside one.
        var now = Clock.RealTime;
        var written = Host.Current.FileQueue.BlockingWrites;
        // Asked before the frame runs, so the writes of a frame in which the curtain comes still
        // count for the scene being left.
        var isSeen = !IsCovered;
        var covered = base.RunFrame();
        if (isSeen)
            _scene?.Writes = Math.Max(_scene.Writes, Host.Current.FileQueue.BlockingWrites - written);
        if (!IsCovered && !GlobalSceneManager.IsChangingScenes)
            NoteSeen(isLate: covered > HostClock.SteadyFrame);
        else if (_scene != null && _changeBegan == null)
            BeginChange(now);
        return covered;
    }

    private void BeginChange(double now)
    {
        NotePeak();
        _changeBegan = now;
    }

    private void NoteSeen(bool isLate)
    {
        // The first clear frame closes the change, or opens the very first scene, and is not
        // counted itself.
        if (_scene == null || _changeBegan != null)
        {
            EndChange();
            return;
        }
        _scene.Frames++;
        _scene.LateFrames += isLate ? 1 : 0;
        _scene.Work += Work;
        _scene.LongestWork = Math.Max(_scene.LongestWork, Work);
        _scene.TextureBytes = Math.Max(_scene.TextureBytes, Host.Current.Painter.Graphics.TextureBytes);
    }

    private void EndChange()
    {
        // The subtraction comes before the ??, so a scene without a noted beginning gets 0
        // seconds.
        var seconds = Clock.RealTime - _changeBegan ?? 0;
        var key = EntryPoints.Current;
        // A scene visited again keeps its entry: frames add up, and the longest change stays.
        _figures.TryAdd(key, new SceneFigures(key));
        _scene = _figures[key];
        // The hold is the scene's own, so it is taken off: 1.5 s with a hold of 0.5 s counts as 1
        // s.
        _scene.Change = Math.Max(_scene.Change, seconds - HoldOf(Scenes.Active.Entry.Key));
        _changeBegan = null;
    }

    private static float HoldOf(string scene) =>
        App.Games.SelectMany(game => game.Scenes).FirstOrDefault(known => known.Key == scene)?.Hold ?? 0;

    private void NotePeak()
    {
        using var process = Process.GetCurrentProcess();
        // Not every system keeps the peak.
        var peak = Math.Max(process.PeakWorkingSet64, process.WorkingSet64);
        // The peak goes to the scene during which it rose, so one that stays below an earlier peak
        // gets no new figure.
        if (peak > _peak)
            _scene!.PeakBytes = _peak = peak;
    }
}
