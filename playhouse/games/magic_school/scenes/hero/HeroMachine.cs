namespace Playhouse.Games.MagicSchool;

/// <summary>All that the raccoon does, and what leads from one to the other.</summary>
internal static class HeroMachine
{
    /// <summary>Where every answer to an element ends: the raccoon is pleased, and everything can be touched again.</summary>
    public const string Answered = "Answered";

    private const string Idle = "Idle";

    private static readonly MachineState[] _answers = [.. PotionAnswers.All, .. CrystalAnswers.All, .. FoodAnswers.All, .. WandAnswers.All];

    public static AnimatorMachine Machine { get; } = new()
    {
        Parameters =
        [
            Parameter.Trigger("Tap"), Parameter.Bool("IsLaughing"), Parameter.Trigger("Bored"),
            .. _answers.Select(answer => Parameter.Trigger(answer.Name)),
        ],
        States = ["idle"],
        Above =
        [
            new("Hall",
            [
                new(Idle),
                .. _answers,
                new(Answered, Movements.Nod)
                {
                    Behaviours = [new AnimatorHeroToggleDragAreaOnEnter { _isAreaEnabled = true }, new AnimatorHeroAnimationEndOnEnter()],
                    Transitions = [new(Idle)],
                },
            ])
            {
                FromAny = [.. _answers.Select(answer => new Transition(answer.Name, answer.Name))],
            },
        ],
    };
}
