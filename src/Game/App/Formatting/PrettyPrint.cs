/*
 * Walks a value recursively and collects its text in one builder that the local functions share.
 * Print chooses the form by runtime type; for maps and lists it hands Enclose a callback, which
 * calls Print again one level deeper. Enclose sets the brackets, commas and line breaks.
 */
using System.Collections;
using System.Text;

namespace Game;

/// <summary>Nested lists and maps as indented text, for logs and debug screens.</summary>
public static class PrettyPrint
{
    public static string printJSON(object? obj, bool types = false, bool singleLineOutput = false)
    {
        var text = new StringBuilder();
        Print(obj, 0);
        return text.ToString();

        void Print(object? value, int level)
        {
            switch (value)
            {
                case null:
                    text.Append("null");
                    break;
                case string words:
                    text.Append('"').Append(words).Append('"');
                    break;
                case char letter:
                    text.Append('\'').Append(letter).Append('\'');
                    break;
                // Maps must be tested before lists: OrderedDictionary<string, object?>, which the
                // knobs display passes in, implements both interfaces and would otherwise print as
                // a list of pairs.
                case IDictionary map:
                    Enclose('{', map.Keys, '}', level, key =>
                    {
                        Print(key, level + 1);
                        text.Append(" : ");
                        Print(map[key!], level + 1);
                    });
                    break;
                case IList list:
                    Enclose('[', list, ']', level, item => Print(item, level + 1));
                    break;
                default:
                    text.Append(value);
                    // Reached by numbers, booleans and the like: with types on, 5 reads "5
                    // (Int32)".
                    if (types)
                        text.Append(" (").Append(value.GetType().Name).Append(')');
                    break;
            }
        }

        void Enclose(char open, ICollection items, char close, int level, Action<object?> print)
        {
            text.Append(open);
            var isFirst = true;
            foreach (var item in items)
            {
                if (!isFirst)
                    text.Append(',');
                isFirst = false;
                NewLine(level + 1);
                print(item);
            }
            // Runs for an empty collection too, so its closing bracket stands on a line of its own
            // unless the output is a single line.
            NewLine(level);
            text.Append(close);
        }

        void NewLine(int level) => text.Append(singleLineOutput ? ' ' : '\n').Append('\t', level);
    }
}
