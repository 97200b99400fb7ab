namespace Playhouse.Core;

public static class ExtensionMethods
{
    public static bool IsNearlyEqual(this float self, float number, float epsilon) =>
        self >= number - epsilon && self <= number + epsilon;

    /// <summary>Calls the action after this many seconds of game time, unless the component's object is switched off before.</summary>
    public static void Timeout(this Component component, float time, Action action)
    {
        component.StartCoroutine(Steps());

        IEnumerator<Wait> Steps()
        {
            yield return Wait.Seconds(time);
            action();
        }
    }

    /// <summary>In place; the array itself comes back.</summary>
    public static T[] Shuffle<T>(this T[] array)
    {
        Chance.Shuffle(array);
        return array;
    }

    public static T GetRandomElement<T>(this T[] array) => Chance.Pick(array);
}
