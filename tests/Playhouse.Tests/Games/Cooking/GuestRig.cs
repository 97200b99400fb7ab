/*
 * Builds guests whose animator has the triggers of the real ones but no transitions, so a trigger
 * stays set and can be read as a record of what was asked. A test adds guests, lets the code under
 * test act on them, then calls Told, which also clears the record for the next step. Occupy puts a
 * guest into the Busy state, which a test must leave by PlayFrom.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Cooking;

namespace Playhouse.Tests.Games.Cooking;

/// <summary>Guests without drawings on a bare host. Their animators keep each trigger until a test reads it.</summary>
public abstract class GuestRig : IDisposable
{
    /// <summary>What a guest can be asked for, besides opening and closing its mouth.</summary>
    internal static readonly string[] Reactions =
    [
        "Eat", "AfterEat", "DeliciousAlways", "Freeze", "Hello", "OnOtherHeroDrop", "Click", "Sad", "Happy", "LookAt", "CreamFace",
        "Sneeze", "ToMenu", "NextRoom", "Attention", "AttentionMenu", "Drink", "Slurp", "Dance", "Sour", "Steam", "Tears",
    ];

    /// <summary>
    /// This order is also the order of the words in Told, so moving an entry changes the strings
    /// that tests expect.
    /// </summary>
    private static readonly string[] _triggers = ["OpenMouth", "CloseMouth", .. Reactions];

    private protected TestHost Host { get; } = new();

    public void Dispose()
    {
        Host.Dispose();
        GC.SuppressFinalize(this);
    }

    private protected CommonCharacterAnimator AddGuest(CafeId guest = CafeId.Fox, float randomness = 0)
    {
        var machine = new AnimatorMachine
        {
            Parameters = [Parameter.Bool("IsOpenMouth"), .. _triggers.Select(Parameter.Trigger)],
            States =
            [
                new("Idle", Movements.Still),
                new("Idle2", Movements.Still),
                new("Busy", new Clip("busy", 4, Clip.Turn(Clip.Whole, (0, 0), (4, 1)))),
            ],
        };
        var body = Host.Root.Add($"{guest}", new ObjectIdentifier { _identifiersData = guest }, new BoxCollider { IsTrigger = true });
        // Guests stand ten units apart by their number, so different ones do not overlap until a
        // test moves them.
        body.Transform.Position = ((int)guest * 10, 0);
        // A randomness of 0 lets a guest react to what befalls others, and 1 keeps it silent, so
        // the default makes tests predictable.
        return body.Add(new CommonCharacterAnimator
        {
            _animator = body.Add(new Animator(machine)),
            _playAnimationProbability = randomness,
            _uniqueEatReactionTypes = GuestMeals.Eating,
            _uniqueAfterEatReactionTypes = GuestMeals.AfterEating(guest),
        });
    }

    /// <summary>What it was asked for since the last time.</summary>
    private protected static string Told(CommonCharacterAnimator guest)
    {
        var animator = guest._animator!;
        var told = string.Join(' ', _triggers.Where(trigger => animator.GetBool(trigger)));
        // Clearing afterwards makes two calls in a row report separate periods. The IsOpenMouth
        // flag is not a trigger and keeps its value.
        foreach (var trigger in _triggers)
            animator.Reset(trigger);
        return told;
    }

    private protected static void Occupy(CommonCharacterAnimator guest, bool opensMouth = false)
    {
        // Starting at a tenth of the clip leaves the guest busy for a good while, well before the
        // point where it counts as free.
        guest._animator!.PlayFrom("Busy", 0.1f);
        guest._animator.Set("IsOpenMouth", opensMouth);
    }

    private protected static ObjectIdentifier Meal(params CafeId[] tastes) =>
        new() { _identifiersData = new IdentifiersData([.. tastes.Select(taste => (int)taste)]) };
}
