/*
 * Draws one index per photo and hands it to both the object enabler and the animators, so that
 * objects and pose match; PhotoSession calls it once the hero's copy is active, then waits before
 * the picture is taken.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Dressing;

/// <summary>Lets the heroes' copies strike another pose for each photo.</summary>
public sealed class ScreenShotEmotionAnimationSetter : Component
{
    internal ScreenShotEmotionObjectEnabler _objectEnabler = null!;
    internal IRandomizer _bodyEmotionRandomizer = null!;
    internal Animator[] _animators = [];

    internal string _randomBodyEmotionParameter = "RandomBodyIndex";
    internal string _bodyEmotionTriggerParameter = "BodyEmotion";
    internal string _faceEmotionTriggerParameter = "FaceEmotion";

    public void Set()
    {
        var index = _bodyEmotionRandomizer.GetIndex();
        _objectEnabler.EnableObjects(index);
        foreach (var animator in _animators)
        {
            // The index is set before the triggers, so that a transition they start already finds
            // the new pose.
            animator.Set(_randomBodyEmotionParameter, index);
            animator.Set(_bodyEmotionTriggerParameter);
            animator.Set(_faceEmotionTriggerParameter);
        }
    }
}
