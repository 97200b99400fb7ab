using Director;
using Director.Trials;
using Playhouse.Shell;

namespace Playhouse.Tests;

public sealed class DestroyedThingsTests
{
    /// <summary>The trials use the parts of the stage that no game uses yet.</summary>
    [Fact]
    public void Back_in_the_menu_nothing_of_a_game_or_a_trial_is_kept_alive()
    {
        using var host = new TestHost(new HostOptions { Seed = 1, WaitForContent = true, ExtraPacks = TrialScenes.Packs });
        TrialScenes.Register();
        string[] scenes = [.. Scenes.Registered.Select(trial => trial.Key), .. EntryPoints.All.Select(entry => entry.Key)];
        App.Begin();
        var child = new Driver();
        child.PlayUntil(() => child.IsIn(GlobalSceneManager.Menu));

        foreach (var scene in scenes)
        {
            child.JumpTo(scene);
            child.Play(1);
            child.Storm(100);
            child.JumpTo(GlobalSceneManager.Menu);
            // The interface's tweens run to their end, with or without their target.
            child.Play(1.5f);

            var kept = Census.OfEverything().Counts.Keys.Where(name => name.StartsWith("destroyed", StringComparison.Ordinal)).ToList();
            Assert.True(kept.Count == 0, $"After {scene}:\n{string.Join('\n', kept)}");
        }
    }
}
