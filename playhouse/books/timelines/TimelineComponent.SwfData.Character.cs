/*
 * Converts the size and pivot of a shape from pixels to units once, as the clip is read: a width
 * of 100 becomes 2, and one left out is 0.
 */
namespace Playhouse.Books;

public sealed partial class TimelineComponent
{
    internal sealed partial class SwfData
    {
        /// <summary>A shape, in units of the book.</summary>
        internal sealed class Character(Table record)
        {
            internal readonly float width = record.GetFloat("width", 0) / PixelsPerUnit;
            internal readonly float height = record.GetFloat("height", 0) / PixelsPerUnit;
            internal readonly float pivotX = record.GetFloat("pivotX", 0) / PixelsPerUnit;
            internal readonly float pivotY = record.GetFloat("pivotY", 0) / PixelsPerUnit;
        }
    }
}
