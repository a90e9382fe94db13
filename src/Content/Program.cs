using Content;
using Content.Texts;
using Content.Words;

return args switch
{
    ["report", var output] => CurveReport.Run(output),
    ["translate", var authored] => TextMaker.Translate(authored),
    _ => Builder.Run(args),
};
