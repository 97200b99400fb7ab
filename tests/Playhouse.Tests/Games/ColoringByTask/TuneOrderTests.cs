/*
 * Checks the shuffled order in which tunes are played and how it is kept in the preferences under
 * "tunes". Each call of Open stands for a new visit: it makes a fresh randomizer that knows the
 * order only from what is saved. Initialize comes before SetMax, and GetIndex may be called after
 * both.
 */
using Playhouse.Core;
using Playhouse.Gameplay;
using Playhouse.Games.ColoringByTask;
using Playhouse.Tests.Gameplay;

namespace Playhouse.Tests.Games.ColoringByTask;

public sealed class TuneOrderTests : IDisposable
{
    private readonly SoundRig _rig = new();
    private readonly AutoPrefsProxy _prefs;

    public TuneOrderTests() => _prefs = _rig.Host.Root.Add("Prefs", new AutoPrefsProxy()).Get<AutoPrefsProxy>()!;

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void The_shuffled_order_goes_on_in_later_visits_until_there_are_more()
    {
        var first = Open(5);
        var order = Take(first, 5);
        Assert.Equal([0, 1, 2, 3, 4], order.Order());
        // When the order is used up it starts over unchanged, and these two calls leave it at its
        // third place for the next visit.
        Assert.Equal(order[..2], Take(first, 2));

        Assert.Equal(order[2..], Take(Open(5), 3));
        // With fewer tunes the indices from 3 up are passed over but not forgotten, so the full
        // order is back on the next line. Seven tunes are more than the order holds, so a new one
        // is made.
        Assert.Equal(order.Where(index => index < 3), Take(Open(3), 3));
        Assert.Equal(order, Take(Open(5), 5));
        Assert.Equal([0, 1, 2, 3, 4, 5, 6], Take(Open(7), 7).Order());
    }

    [Fact]
    public void A_damaged_order_is_made_anew()
    {
        // A stored order with 7 twice and neither 0 nor 1 cannot serve two tunes.
        _prefs.SavePrefData("tunes", new Queue<int>([7, 7]));
        Assert.Equal([0, 1], Take(Open(2), 2).Order());
    }

    [Fact]
    public void Tunes_follow_each_other_in_that_order()
    {
        _prefs.SavePrefData("tunes", new Queue<int>([2, 4, 0, 1, 3]));
        var tunes = _rig.Start(new ProxyLoopedSequencedSoundPlayer
        {
            _sequenced = _rig.Start(new LoopedSequencedSoundPlayer()),
            _sounds = _rig.Room.AddSoundSequence(SoundRig.Sequence("abc")),
            _randomizer = Open(3),
        });
        tunes.Initialize();
        tunes.PlayByProvider();
        _rig.Play(2);
        // Of 2, 4, 0, 1, 3 the indices below 3 are 2, 0, 1, which are the tunes c, a, b, and then
        // it begins again.
        Assert.StartsWith("cabca", string.Concat(_rig.Heard.Where(char.IsAsciiLetter)));
    }

    private SequenceRandomizerFromPrefs Open(int count)
    {
        var randomizer = _rig.Start(new SequenceRandomizerFromPrefs { _prefsName = "tunes" });
        randomizer.Initialize();
        randomizer.SetMax(count);
        return randomizer;
    }

    private static int[] Take(SequenceRandomizerFromPrefs randomizer, int count) =>
        [.. Enumerable.Range(0, count).Select(_ => randomizer.GetIndex())];
}
