namespace Playhouse.Books;

public sealed partial class TimelineComponent
{
    /// <param name="easyCallback">How the value goes from here to the next key.</param>
    internal readonly record struct TimelineItem(Func<float, float> easyCallback, float time, float value)
    {
        /// <summary>Out of a list of an ease, a time and a value.</summary>
        public static TimelineItem Read(List<object?> key) => new(
            GetEasyFunction(key.ElementAtOrDefault(0) as string), Number(key.ElementAtOrDefault(1)), Number(key.ElementAtOrDefault(2)));
    }
}
