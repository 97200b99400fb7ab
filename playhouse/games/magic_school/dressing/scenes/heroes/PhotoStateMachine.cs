using Playhouse.Games.MagicSchool;

namespace Playhouse.Games.Dressing;

/// <summary>Strikes the pose that "RandomBodyIndex" asks for, and makes the face that goes with it. Both stay until the next.</summary>
internal static class PhotoStateMachine
{
    private const string Waits = "Waits";

    public static AnimatorMachine Machine { get; } = new()
    {
        Parameters = [Parameter.Int("RandomBodyIndex"), Parameter.Trigger("BodyEmotion"), Parameter.Trigger("FaceEmotion")],
        States = Choices(PhotoPoseAnimations.Bodies),
        FromAny = Asked(PhotoPoseAnimations.Bodies, "BodyEmotion"),
        Above = [new("Face", Choices(PhotoPoseAnimations.Faces)) { FromAny = Asked(PhotoPoseAnimations.Faces, "FaceEmotion") }],
    };

    private static MachineState[] Choices(Clip[] clips) =>
        [new(Waits, Movements.Still), .. clips.Select(clip => new MachineState(clip.Name, clip))];

    private static Transition[] Asked(Clip[] clips, string trigger) =>
        [.. clips.Select((clip, i) => new Transition(clip.Name, trigger, $"RandomBodyIndex == {i}"))];
}
