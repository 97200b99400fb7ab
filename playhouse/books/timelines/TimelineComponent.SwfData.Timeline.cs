namespace Playhouse.Books;

public sealed partial class TimelineComponent
{
    internal sealed partial class SwfData
    {
        /// <summary>The placement of one shape in each frame of the clip.</summary>
        internal sealed class Timeline
        {
            /// <summary>The name of the node that shows the shape.</summary>
            internal readonly string name;

            internal readonly Character character;

            /// <summary>Null in frames without it.</summary>
            internal readonly Frame?[] frames;

            /// <summary>Null when no node has its name: then nobody sees it.</summary>
            internal MeshComponent? meshComponent;

            public Timeline(string name, Character character, List<object?> records)
            {
                (this.name, this.character) = (name, character);
                frames = new Frame?[records.Count];
                var depth = 0;
                for (var i = 0; i < frames.Length; i++)
                    if (records[i] is Table record && !record.ContainsKey("clipDepth"))
                        frames[i] = new Frame(record, depth = record.GetInt("depth", depth));
            }

            /// <summary>The placement in a frame; null when the shape isn't there. Records are read when they are first needed.</summary>
            public Frame? GetFrame(int frame)
            {
                if (frame >= frames.Length || frames[frame] is not { } wanted)
                    return null;
                if (wanted.ready)
                    return wanted;
                // From the last one that is known on: clips may be long.
                var known = frame - 1;
                while (known >= 0 && frames[known] is not { ready: true })
                    known--;
                var earlier = known < 0 ? null : frames[known];
                for (var i = known + 1; i <= frame; i++)
                    if (frames[i] is { } next)
                    {
                        next.Resolve(earlier);
                        earlier = next;
                    }
                return wanted;
            }
        }
    }
}
