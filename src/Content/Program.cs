/*
 * Picks a tool by its first argument; whatever doesn't fit exactly goes to Builder.
 */
using Content;
using Content.Boards;
using Content.Texts;
using Content.Words;

return args switch
{
    ["report", var output] => CurveReport.Run(output),
    ["boards", var authored] => BoardSearch.Run(authored),
    ["translate", var authored] => TextMaker.Translate(authored),
    _ => Builder.Run(args),
};
