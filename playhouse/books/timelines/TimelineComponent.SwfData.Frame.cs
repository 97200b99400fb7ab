namespace Playhouse.Books;

public sealed partial class TimelineComponent
{
    internal sealed partial class SwfData
    {
        /// <summary>Where a shape is in one frame. What its record leaves out, it has from an earlier frame.</summary>
        internal sealed class Frame
        {
            internal readonly Table h;
            internal readonly short depth;

            /// <summary>Whether <see cref="Resolve"/> has filled in all fields below.</summary>
            internal bool ready;

            internal float translateX;
            internal float translateY;

            // The four terms of its matrix.
            internal float rotate0;
            internal float rotate1;
            internal float scaleX = 1;
            internal float scaleY = 1;

            internal Color32 color = new(255, 255, 255);

            public Frame(Table record, int depth) => (h, this.depth) = (record, (short)depth);

            /// <param name="earlier">Null for a shape that has been nowhere before.</param>
            public void Resolve(Frame? earlier)
            {
                earlier ??= new Frame([], 0);
                translateX = Read("translateX", earlier.translateX * PixelsPerUnit) / PixelsPerUnit;
                translateY = Read("translateY", earlier.translateY * PixelsPerUnit) / PixelsPerUnit;
                rotate0 = Read("rotate0", earlier.rotate0);
                rotate1 = Read("rotate1", earlier.rotate1);
                scaleX = Read("scaleX", earlier.scaleX);
                scaleY = Read("scaleY", earlier.scaleY);
                color = h.Get("colorMulti", earlier.color);
                ready = true;
            }

            private float Read(string key, float inherited) => h.TryGetValue(key, out var value) ? Number(value) : inherited;
        }
    }
}
